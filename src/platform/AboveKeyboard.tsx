import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';

/** Ends above the keyboard: Android draws the app from edge to edge, and lays the keyboard over it. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
