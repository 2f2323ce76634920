export default function OpenSourceLicenseReaderView() {
  return null;
}
