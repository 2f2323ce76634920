export default function MailingList() {
  return null;
}
