import { useState, type PropsWithChildren } from 'react';
import { createStore, useStore } from 'zustand';
import { useUserStore } from '@/core/user/UserStore';
import { useTextField } from '@/modules/common';
import { LinkEditorProvider } from '@/modules/linkEditor/LinkEditorProvider';
import { useFormLinkForm } from '@/modules/linkEditor/panels/form/useFormLinkForm';
import { useLink } from '@/modules/links/shared/loading/useLink';
import { useUpdateUser } from '@/modules/settings/user/useUpdateUser';
import { SignedIn } from './renderSignedIn';

/** The app's two kinds of form that save by themselves: a field that stands alone, and the settings of a contact form. */
export function useEditedFields() {
  const user = useUserStore((state) => state.user);
  const updateUser = useUpdateUser();
  const name = useTextField({
    saved: user?.realName,
    save: (text) => updateUser({ name: text }),
    hasOwnQueue: true,
  }).field;

  const { values, set, commit, text, field } = useFormLinkForm();
  const { fields: rows, formType } = values;
  const at = rows.findIndex((row) => row.name === 'message');
  const label = {
    ...field(`fields.${at}.label`),
    value: rows[at]?.label ?? '',
    onChange: (changed: string) =>
      set(
        'fields',
        rows.map((row, index) => (index === at ? { ...row, label: changed } : row)),
      ),
  };
  return {
    inputs: { name, message: text('confirmationMessage'), label },
    choose: () => commit('formType', formType === 'CONTACT' ? 'CUSTOM' : 'CONTACT'),
    moveRows: () => commit('fields', rows.toReversed()),
  };
}

/** The wrapper that `useEditedFields` needs, for the contact form with this link id. `close` ends the screens, not the app. */
export function openScreens(id: number) {
  const isOpen = createStore(() => true);
  function Screens({ children }: PropsWithChildren) {
    const hasUser = useUserStore((state) => state.user !== null);
    const { link: current } = useLink(id);
    // Keeps the fields mounted after the link was deleted on the web, so that a test can go on typing.
    const [link, setLink] = useState(current);
    if (current && current !== link) setLink(current);
    if (!useStore(isOpen) || !link || !hasUser) return null;
    return (
      <LinkEditorProvider id={id} link={link}>
        {children}
      </LinkEditorProvider>
    );
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <SignedIn>
      <Screens>{children}</Screens>
    </SignedIn>
  );
  return { wrapper, close: () => isOpen.setState(false) };
}
