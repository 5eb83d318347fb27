import ExpoModulesCore
import UIKit

/// Asks iOS for some more seconds when the application leaves the screen while a request is under way.
public final class BackgroundTaskModule: Module {
  /// This is used on the main queue only.
  private var tasks: [String: UIBackgroundTaskIdentifier] = [:]

  public func definition() -> ModuleDefinition {
    Name("BackgroundTaskModule")

    AsyncFunction("beginBackgroundTask") { () -> String in
      let id = UUID().uuidString
      self.tasks[id] = UIApplication.shared.beginBackgroundTask(withName: "request") {
        self.end(id)
      }
      return id
    }
    .runOnQueue(.main)

    AsyncFunction("endBackgroundTaskWithUUID") { (id: String) in
      self.end(id)
    }
    .runOnQueue(.main)
  }

  /// iOS kills an application whose task has run out of time without being ended.
  private func end(_ id: String) {
    guard let task = tasks.removeValue(forKey: id) else {
      return
    }
    UIApplication.shared.endBackgroundTask(task)
  }
}
