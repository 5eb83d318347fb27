import ExpoModulesCore
import UIKit

/// Opens an https link in the application that it belongs to, and never in a browser.
public final class ApplicationLinksModule: Module {
  public func definition() -> ModuleDefinition {
    Name("ApplicationLinksModule")

    AsyncFunction("open") { (link: URL, promise: Promise) in
      UIApplication.shared.open(link, options: [.universalLinksOnly: true]) { isOpen in
        promise.resolve(isOpen)
      }
    }
    .runOnQueue(.main)
  }
}
