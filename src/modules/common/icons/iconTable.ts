/*
 * Maps the app's own icon names to Lucide components, which `Icon` looks up when it is given a
 * string. Each icon comes from its own module path, so the bundle takes in the listed ones without
 * going through the package's index of the whole set. The table is built once at module load, and
 * the platform's choice for `share` is made then too. Keys often differ from Lucide's names, and
 * similar shapes have separate keys: `alert` is a circle, `error` an octagon and `warning` a
 * triangle, while `check` is the bare mark and `checkCircle` the one in a circle.
 */
import type { LucideIcon } from 'lucide-react-native';
import Archive from 'lucide-react-native/icons/archive';
import ArchiveRestore from 'lucide-react-native/icons/archive-restore';
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import AtSign from 'lucide-react-native/icons/at-sign';
import Banknote from 'lucide-react-native/icons/banknote';
import Bell from 'lucide-react-native/icons/bell';
import Calendar from 'lucide-react-native/icons/calendar';
import Camera from 'lucide-react-native/icons/camera';
import ChartNoAxesColumn from 'lucide-react-native/icons/chart-no-axes-column';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import ChevronsUpDown from 'lucide-react-native/icons/chevrons-up-down';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clipboard from 'lucide-react-native/icons/clipboard';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Clock from 'lucide-react-native/icons/clock';
import Contact from 'lucide-react-native/icons/contact';
import Copy from 'lucide-react-native/icons/copy';
import CornerUpRight from 'lucide-react-native/icons/corner-up-right';
import Download from 'lucide-react-native/icons/download';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileText from 'lucide-react-native/icons/file-text';
import Folder from 'lucide-react-native/icons/folder';
import FolderOpen from 'lucide-react-native/icons/folder-open';
import Globe from 'lucide-react-native/icons/globe';
import GripVertical from 'lucide-react-native/icons/grip-vertical';
import Heart from 'lucide-react-native/icons/heart';
import Image from 'lucide-react-native/icons/image';
import Info from 'lucide-react-native/icons/info';
import LayoutTemplate from 'lucide-react-native/icons/layout-template';
import Link from 'lucide-react-native/icons/link';
import List from 'lucide-react-native/icons/list';
import Lock from 'lucide-react-native/icons/lock';
import LockOpen from 'lucide-react-native/icons/lock-open';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import Menu from 'lucide-react-native/icons/menu';
import Mic from 'lucide-react-native/icons/mic';
import Minus from 'lucide-react-native/icons/minus';
import Monitor from 'lucide-react-native/icons/monitor';
import MonitorSmartphone from 'lucide-react-native/icons/monitor-smartphone';
import Moon from 'lucide-react-native/icons/moon';
import Music from 'lucide-react-native/icons/music';
import OctagonAlert from 'lucide-react-native/icons/octagon-alert';
import Palette from 'lucide-react-native/icons/palette';
import Pencil from 'lucide-react-native/icons/pencil';
import Percent from 'lucide-react-native/icons/percent';
import Phone from 'lucide-react-native/icons/phone';
import Plus from 'lucide-react-native/icons/plus';
import Puzzle from 'lucide-react-native/icons/puzzle';
import QrCode from 'lucide-react-native/icons/qr-code';
import RectangleHorizontal from 'lucide-react-native/icons/rectangle-horizontal';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Rss from 'lucide-react-native/icons/rss';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Settings from 'lucide-react-native/icons/settings';
import Share from 'lucide-react-native/icons/share';
import Share2 from 'lucide-react-native/icons/share-2';
import Shirt from 'lucide-react-native/icons/shirt';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Star from 'lucide-react-native/icons/star';
import Store from 'lucide-react-native/icons/store';
import Tablet from 'lucide-react-native/icons/tablet';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Type from 'lucide-react-native/icons/type';
import Ungroup from 'lucide-react-native/icons/ungroup';
import Upload from 'lucide-react-native/icons/upload';
import User from 'lucide-react-native/icons/user';
import Video from 'lucide-react-native/icons/video';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import X from 'lucide-react-native/icons/x';
import { platform } from '@/platform/device';

/** The app's icons by name. To add one, import it above and list it here, in alphabetical order. */
export const icons = {
  add: Plus,
  alert: CircleAlert,
  analytics: ChartNoAxesColumn,
  archive: Archive,
  arrowDown: ArrowDown,
  arrowLeft: ArrowLeft,
  arrowRight: ArrowRight,
  arrowUp: ArrowUp,
  atSign: AtSign,
  banknote: Banknote,
  bell: Bell,
  button: RectangleHorizontal,
  calendar: Calendar,
  camera: Camera,
  cancel: CircleX,
  check: Check,
  checkCircle: CircleCheck,
  chevronDown: ChevronDown,
  chevronLeft: ChevronLeft,
  chevronRight: ChevronRight,
  chevronUp: ChevronUp,
  chevronsUpDown: ChevronsUpDown,
  clipboard: Clipboard,
  clock: Clock,
  close: X,
  contact: Contact,
  copy: Copy,
  desktop: Monitor,
  devices: MonitorSmartphone,
  download: Download,
  edit: Pencil,
  error: OctagonAlert,
  externalLink: ExternalLink,
  eye: Eye,
  eyeOff: EyeOff,
  file: FileText,
  folder: Folder,
  folderOpen: FolderOpen,
  form: ClipboardList,
  globe: Globe,
  grip: GripVertical,
  heart: Heart,
  help: CircleQuestionMark,
  image: Image,
  info: Info,
  layout: LayoutTemplate,
  link: Link,
  list: List,
  lock: Lock,
  logOut: LogOut,
  mail: Mail,
  menu: Menu,
  microphone: Mic,
  minus: Minus,
  moon: Moon,
  more: Ellipsis,
  moreVertical: EllipsisVertical,
  music: Music,
  palette: Palette,
  percent: Percent,
  phone: Phone,
  puzzle: Puzzle,
  qrCode: QrCode,
  redirect: CornerUpRight,
  refresh: RefreshCw,
  restore: ArchiveRestore,
  rss: Rss,
  search: Search,
  send: Send,
  settings: Settings,
  // Each system has its own symbol for sharing.
  share: { ios: Share, android: Share2 }[platform],
  shirt: Shirt,
  shop: Store,
  smartphone: Smartphone,
  sparkles: Sparkles,
  star: Star,
  tablet: Tablet,
  text: Type,
  thumbsDown: ThumbsDown,
  thumbsUp: ThumbsUp,
  trash: Trash2,
  ungroup: Ungroup,
  unlock: LockOpen,
  upload: Upload,
  user: User,
  video: Video,
  warning: TriangleAlert,
  wifiOff: WifiOff,
} satisfies Record<string, LucideIcon>;

/**
 * The union of the table's keys, such as 'add' or 'wifiOff', so a new entry is accepted by `Icon`
 * at once, and removing or renaming one makes the compiler point out each typed use of the old
 * name. This depends on the table using `satisfies`, which checks that the values are icons but
 * keeps the exact keys. Annotated as a `Record<string, LucideIcon>` instead, the table would let
 * any string through here, and a misspelt name would reach `Icon` as an undefined component, which
 * React can't render.
 */
export type IconName = keyof typeof icons;
