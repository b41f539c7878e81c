import ExpoModulesCore
import PassKit

/// Apple Wallet, as the app's script side needs it: `src/platform/wallet.ts`.
public final class WalletManagerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WalletManager")

    AsyncFunction("isWalletAvailable") {
      ["available": PKAddPassesViewController.canAddPasses()]
    }

    AsyncFunction("checkPassExistsInWallet") { (serialNumber: String) in
      ["exists": PKPassLibrary().passes().contains { $0.serialNumber == serialNumber }]
    }

    AsyncFunction("checkPassExistsFromURL") { (url: URL) async throws -> [String: Bool] in
      let pass = try await fetchPass(url)
      return ["exists": PKPassLibrary().containsPass(pass)]
    }

    // A shopper who closes the dialog without adding the pass is no failure.
    AsyncFunction("addPassFromURL") { [weak self] (url: URL) async throws -> [String: Bool] in
      let pass = try await fetchPass(url)
      try await PassDialog.show(pass, over: self?.appContext)
      return ["success": true, "passAdded": PKPassLibrary().containsPass(pass)]
    }
  }
}

/// The system refuses what is no pass or has a bad signature.
private func fetchPass(_ url: URL) async throws -> PKPass {
  let (data, response) = try await URLSession.shared.data(from: url)
  if let answer = response as? HTTPURLResponse, answer.statusCode != 200 {
    throw PassUnavailableException()
  }
  return try PKPass(data: data)
}

/// The system's dialog with a pass; it has to be told to go.
@MainActor
private final class PassDialog: NSObject, PKAddPassesViewControllerDelegate {
  private var finish: CheckedContinuation<Void, Never>?

  static func show(_ pass: PKPass, over appContext: AppContext?) async throws {
    guard let screen = appContext?.utilities?.currentViewController(),
      let dialog = PKAddPassesViewController(pass: pass)
    else { throw NoPassDialogException() }
    let owner = PassDialog()
    dialog.delegate = owner
    await withCheckedContinuation { continuation in
      owner.finish = continuation
      screen.present(dialog, animated: true)
    }
  }

  func addPassesViewControllerDidFinish(_ controller: PKAddPassesViewController) {
    controller.dismiss(animated: true) {
      self.finish?.resume()
      self.finish = nil
    }
  }
}

private final class PassUnavailableException: Exception, @unchecked Sendable {
  override var reason: String { "The pass could not be loaded" }
}

private final class NoPassDialogException: Exception, @unchecked Sendable {
  override var reason: String { "The wallet takes no passes here" }
}
