import ExpoModulesCore

/// An iPhone keeps answers of services on its own, beside what the app does.
public class UrlCacheModule: Module {
  public func definition() -> ModuleDefinition {
    Name("UrlCache")

    Function("clear") {
      URLCache.shared.removeAllCachedResponses()
    }
  }
}
