import ExpoModulesCore
import Security

/// `src/api/settings.ts` has the same address as `secureEndpoint`.
private let hub = "https://tavelo-ovra.local"

struct HubPostOptions: Record {
  /// The time is in milliseconds.
  @Field var timeout: Double = 30_000
  @Field var certificate: String = ""
}

/// Sends requests to a hub in set-up, whose own certificate no system trusts.
public final class HubHttpsModule: Module {
  public func definition() -> ModuleDefinition {
    Name("MyNativeHttpsClientModule")

    AsyncFunction("useOpenssl") { () -> Bool in
      return true
    }

    AsyncFunction("post") {
      (path: String, headerText: String, body: String, options: HubPostOptions) async throws -> [String: String] in
      guard let url = URL(string: hub + path) else {
        throw Exception(name: "HubHttpsException", description: "The path can't be part of an address")
      }
      var request = URLRequest(url: url)
      request.httpMethod = "POST"
      request.httpBody = Data(body.utf8)
      request.setValue("application/x-www-form-urlencoded", forHTTPHeaderField: "Content-Type")
      for line in headerText.components(separatedBy: "\r\n") {
        let parts = line.components(separatedBy: ": ")
        request.setValue(parts.dropFirst().joined(separator: ": "), forHTTPHeaderField: parts[0])
      }

      let configuration = URLSessionConfiguration.ephemeral
      configuration.allowsCellularAccess = false
      configuration.timeoutIntervalForResource = options.timeout / 1000
      let trust = HubTrust(host: url.host, certificate: options.certificate)
      let session = URLSession(configuration: configuration, delegate: trust, delegateQueue: nil)
      defer { session.finishTasksAndInvalidate() }

      let (data, response) = try await session.data(for: request)
      let status = (response as? HTTPURLResponse)?.statusCode ?? 0
      guard (200..<300).contains(status) else {
        throw Exception(name: "HubHttpsException", description: "The hub answered with status \(status)")
      }
      return ["data": String(decoding: data, as: UTF8.self)]
    }
  }
}

/// Trusts one certificate (PEM) from one host. The system judges everything else.
private final class HubTrust: NSObject, URLSessionDelegate {
  private let host: String?
  private let certificate: Data?

  init(host: String?, certificate: String) {
    let lines = certificate.components(separatedBy: .newlines).filter { !$0.hasPrefix("-----") }
    self.host = host
    self.certificate = Data(base64Encoded: lines.joined(), options: .ignoreUnknownCharacters)
  }

  func urlSession(
    _ session: URLSession,
    didReceive challenge: URLAuthenticationChallenge,
    completionHandler: @escaping (URLSession.AuthChallengeDisposition, URLCredential?) -> Void
  ) {
    guard challenge.protectionSpace.host == host,
      let trust = challenge.protectionSpace.serverTrust,
      let shown = (SecTrustCopyCertificateChain(trust) as? [SecCertificate])?.first,
      SecCertificateCopyData(shown) as Data == certificate
    else {
      return completionHandler(.performDefaultHandling, nil)
    }
    completionHandler(.useCredential, URLCredential(trust: trust))
  }
}
