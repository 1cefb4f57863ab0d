import ExpoModulesCore
import WebKit

/// What no package offers. Its Android twin is PhoneModule.kt.
public final class PhoneModule: Module {
  private static var noted: Set<String> = []

  public func definition() -> ModuleDefinition {
    Name("TamselPhone")

    // Sleep included, and nobody can set it.
    Function("msSinceStart") { () -> Double in
      return Double(clock_gettime_nsec_np(CLOCK_MONOTONIC_RAW)) / 1_000_000
    }

    // An update starts the script anew, but not the process.
    Function("noteOnce") { (key: String) -> Bool in
      return PhoneModule.noted.insert(key).inserted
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
