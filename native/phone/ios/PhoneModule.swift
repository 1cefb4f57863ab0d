import ExpoModulesCore
import WebKit

/// What no package offers. Its Android twin is PhoneModule.kt.
public final class PhoneModule: Module {
  public func definition() -> ModuleDefinition {
    Name("TamselPhone")

    // Sleep included, and nobody can set it.
    Function("msSinceStart") { () -> Double in
      return Double(clock_gettime_nsec_np(CLOCK_MONOTONIC_RAW)) / 1_000_000
    }

    AsyncFunction("forgetWebPages") { (promise: Promise) in
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) {
        promise.resolve(nil)
      }
    }
    .runOnQueue(.main)
  }
}
