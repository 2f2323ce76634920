export default function PostView() {
  return null;
}
