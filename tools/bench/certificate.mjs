import { generateKeyPairSync } from 'node:crypto';
import { createRequire } from 'node:module';

/** A throw-away certificate for this run, since browsers speak HTTP/2 only over TLS. */
export function selfSignedCertificate() {
  const { pki, md } = createRequire(import.meta.url)('node-forge'); // only there once prepare() has installed it
  const { privateKey, publicKey } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  const certificate = pki.createCertificate();
  const name = [{ name: 'commonName', value: 'localhost' }];
  certificate.setSubject(name);
  certificate.setIssuer(name);
  certificate.publicKey = pki.publicKeyFromPem(publicKey);
  certificate.sign(pki.privateKeyFromPem(privateKey), md.sha256.create());
  return { key: privateKey, cert: pki.certificateToPem(certificate) };
}
