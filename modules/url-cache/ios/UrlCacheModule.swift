import ExpoModulesCore

/// An iPhone would keep answers of services on its own, and give them again when the app asks how things stand.
public class UrlCacheModule: Module {
  public func definition() -> ModuleDefinition {
    Name("UrlCache")

    OnCreate {
      URLCache.shared.memoryCapacity = 0
      URLCache.shared.diskCapacity = 0
    }
  }
}
