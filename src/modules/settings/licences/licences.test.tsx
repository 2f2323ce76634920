/*
 * Checks the bundled licence data, the way from the search to the reader, and the joining of
 * wrapped lines. The first and the last test work on plain data; the middle one runs the app.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { joinWrappedLines } from './joinWrappedLines';
import licences from './licences.json';

test('the list holds what ships, natively or in the bundle, and none of the tools', () => {
  const names = licences.map(({ name }) => name);
  // One comparison covers two rules: the set drops duplicates and `sort` gives the expected order,
  // so a repeated or misplaced name fails. The list screen uses the names as keys and shows them
  // in file order.
  expect(names).toEqual([...new Set(names)].sort());
  expect(names).toEqual(expect.arrayContaining(['@expo-google-fonts/inter', 'expo-system-ui', 'react-native', 'rxjs']));
  for (const tool of ['@babel/core', 'metro', 'storybook', 'typescript']) expect(names).not.toContain(tool);
  // Finds entries without a kind of licence or with a text under 100 characters, which is too
  // short for a licence. Comparing with an empty list makes a failure print the entries concerned.
  expect(licences.filter(({ licenses, licenseText }) => !licenses || licenseText.length < 100)).toEqual([]);
});

test('a licence is found by its package’s name, and read', async () => {
  await renderApp();
  await navigate(RootRoutes.OpenSourceLibraries, undefined);
  const search = await screen.findByLabelText('Search');
  // A licence kind, but no package.
  await fireEvent.changeText(search, 'Apache');
  expect(await screen.findByText('No results found for "Apache"')).toBeOnTheScreen();
  // Written differently from the package's name "rxjs", to show that case doesn't count.
  await fireEvent.changeText(search, 'RxJS');
  await fireEvent.press(await screen.findByText('rxjs'));
  expect(currentRoute()?.name).toBe(RootRoutes.OpenSourceLicenseReader);
  expect(await screen.findByText(/Apache License Version 2.0/)).toBeOnTheScreen();
});

test('paragraphs lose the line breaks of a terminal, and lists keep theirs', () => {
  const longLine = 'Permission is hereby granted, free of charge, to any person';
  // `longLine` has 59 characters, enough to count as wrapped, while "MIT License" is too short.
  // Its first use runs on into "obtaining" and is joined. The second is followed by "1." and the
  // third by "(b)", both list items, so those breaks stay.
  const text = `MIT License\n\n  ${longLine}\n  obtaining a copy.\n\n${longLine}\n1. to use it\n${longLine}:\n(b) to copy it`;
  expect(joinWrappedLines(text)).toBe(
    `MIT License\n\n${longLine} obtaining a copy.\n\n${longLine}\n1. to use it\n${longLine}:\n(b) to copy it`,
  );
});
