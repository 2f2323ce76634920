import ExpoModulesCore
import UIKit

private let pasteboardLifetime: TimeInterval = 5 * 60

/// Snapchat reads the sticker from the pasteboard when it is opened by its Creative Kit URL.
public class CreativeKitModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CreativeKit")

    AsyncFunction("openCamera") { (clientID: String, stickerUri: URL, attachmentUrl: String) async throws in
      let sticker = try Data(contentsOf: stickerUri)
      try await openCamera(clientID: clientID, sticker: sticker, attachmentUrl: attachmentUrl)
    }
  }
}

@MainActor
private func openCamera(clientID: String, sticker: Data, attachmentUrl: String) async throws {
  let item: [String: Any] = [
    "com.snapchat.creativekit.clientID": clientID,
    "com.snapchat.creativekit.stickerImage": sticker,
    "com.snapchat.creativekit.attachmentURL": attachmentUrl
  ]
  let pasteboard = UIPasteboard.general
  pasteboard.setItems([item], options: [.localOnly: true, .expirationDate: Date() + pasteboardLifetime])

  var camera = URLComponents(string: "snapchat://creativekit/camera/1")
  camera?.queryItems = [
    // Tells Snapchat that nothing has replaced the item since.
    URLQueryItem(name: "checkcount", value: String(pasteboard.changeCount)),
    URLQueryItem(name: "clientId", value: clientID),
    URLQueryItem(name: "appDisplayName", value: "Corvessa")
  ]
  guard let url = camera?.url, await UIApplication.shared.open(url) else {
    throw Exception(name: "SnapchatNotOpened", description: "Snapchat could not be opened")
  }
}
