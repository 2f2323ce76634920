import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The visible width of each button in an open row. The rest extends under the rounded corners to its left. */
export const underlayButtonWidth = 80;
const overlap = 20;

/** White in light and dark mode, because the button backgrounds don't change either. */
export const underlayColor = ThemedColors.iconOnBackground;

const roundedRight = { borderTopRightRadius: BorderRadiuses.MML, borderBottomRightRadius: BorderRadiuses.MML };

/** The buttons behind a swiped row: one to share, and partly under it one that removes. */
export const underlayStyles = ThemedStyleSheet.create({
  row: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  button: {
    ...roundedRight,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: underlayButtonWidth + overlap,
    paddingLeft: overlap,
  },
  backing: { ...roundedRight, zIndex: 1, marginRight: -overlap, backgroundColor: ThemedColors.background },
  share: { backgroundColor: ThemedColors.neutral },
  remove: { flexGrow: 0, backgroundColor: ThemedColors.error },
});
