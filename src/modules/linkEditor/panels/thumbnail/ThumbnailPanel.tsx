import { useLinkEditorContext } from '../../LinkEditorProvider';
import { ThumbnailEditor } from './ThumbnailEditor';

export function ThumbnailPanel() {
  const { link, setLinkModifiers } = useLinkEditorContext();

  async function updateThumbnail(thumbnailUrl: string | null) {
    const { data } = await setLinkModifiers({
      modifiers: { thumbnailUrl },
      eventAttributes: { changeType: 'Changed', linkModifier: 'Thumbnail' },
    });
    return data !== undefined;
  }

  return <ThumbnailEditor thumbnailUrl={link.modifiers?.thumbnailUrl} updateThumbnail={updateThumbnail} />;
}
