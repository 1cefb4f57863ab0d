import ExpoModulesCore

/// Runs before anything of the app asks a service.
public final class PhoneStart: ExpoAppDelegateSubscriber {
  // The phone would keep the records and photos of clients on its disk, also after the logout.
  public func appDelegateWillBeginInitialization() {
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
  }
}
