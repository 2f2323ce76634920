import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Keeps the link marked that was opened last, until the user is back from its editor. */
export function useOpenedMark(id: number) {
  const navigation = useNavigation();
  const [openedId, setOpenedId] = useState<number>();
  const isMarked = openedId === id;

  useEffect(() => {
    if (isMarked) return navigation.addListener('focus', () => setOpenedId(undefined));
  }, [isMarked, navigation]);

  return { isMarked, mark: () => setOpenedId(id) };
}
