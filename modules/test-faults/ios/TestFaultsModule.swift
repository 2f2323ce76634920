import ExpoModulesCore

/// Faults of the main thread, which JavaScript can't cause.
public class TestFaultsModule: Module {
  public func definition() -> ModuleDefinition {
    Name("TestFaults")

    Function("crash") { (message: String) in
      DispatchQueue.main.async { fatalError(message) }
    }

    Function("hang") { (milliseconds: Double) in
      DispatchQueue.main.async { Thread.sleep(forTimeInterval: milliseconds / 1000) }
    }
  }
}
