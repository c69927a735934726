import { type KeyboardEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Pressable as NativePressable, type PressableProps as NativeProps } from 'react-native';
import { noteAppearance } from '@/platform/timeInSight';
import { useKvadra } from '../theme/KvadraProvider';
import { kvadra_color_tokens } from '../theme/tokens';
import { contrastThemes } from './contrastThemes.web';
import {
  canBePressed,
  type PressableProps,
  type PressState,
  pressedOpacity,
  shrinks,
  touchTarget,
} from './press';
import { View, type ViewElement } from './View';

// CSS gives feedback at once, even while JavaScript is busy. Only the innermost pressable shows it.
const pressed = ':active:not([aria-disabled=true], :has([data-press]:active))';
const shrinking = Object.entries(shrinks).map(
  ([name, { to, ms }]) => `
[data-press=${name}] { transition: scale ${ms}ms ease-out, opacity ${ms}ms ease-out }
[data-press=${name}]${pressed} { scale: ${to} }`,
);
const sheet = document.createElement('style');
sheet.textContent = `
[data-press] { transition: opacity 120ms ease-out }
[data-press]::before { content: ''; position: absolute; left: 50%; top: 50%; translate: -50% -50%;
  width: 100%; height: 100%; min-width: ${touchTarget}px; min-height: ${touchTarget}px }
[data-press]:focus { outline-width: 0 }
[data-press]:focus-visible { outline-style: solid; outline-width: 2px; outline-offset: 2px }
${shrinking.join('')}
[data-press=fade]${pressed} { opacity: ${pressedOpacity} }
@media (prefers-reduced-motion: reduce) {
  [data-press] { transition: none }
  [data-press]:not([data-press=none])${pressed} { scale: none; opacity: ${pressedOpacity} }
}
${contrastThemes}`;
document.head.append(sheet);

const focusColors = kvadra_color_tokens.mode_1;

/** Presses by keyboard that react-native-web leaves out: Enter on links, Space on switches and the like. */
function pressByKey(event: KeyboardEvent<HTMLElement>, role: string) {
  const key = role === 'link' ? 'Enter' : ' ';
  if (role === 'button' || event.key !== key || event.target !== event.currentTarget) return;
  event.preventDefault();
  // A key that is held down sends itself again and again.
  if (!event.repeat) event.currentTarget.click();
}

export function Pressable(props: PressableProps) {
  const { children, style, feedback = 'scale', role = 'button', ref, disabled, ...rest } = props;
  const { themeMode } = useKvadra();
  const element = useRef<ViewElement>(null);
  const active = canBePressed(props);
  useImperativeHandle(ref, () => element.current as ViewElement);
  const hint = props.accessibilityHint;
  useLayoutEffect(() => {
    if (active) noteAppearance(element.current as unknown as HTMLElement);
  }, [active]);
  useLayoutEffect(() => {
    if (!active) return;
    const node = element.current as unknown as HTMLElement;
    // Given as a prop, the role "button" would become a <button>, which swallows the presses of what it holds.
    node.setAttribute('role', role);
    if (hint) node.setAttribute('aria-description', hint);
    else node.removeAttribute('aria-description');
  }, [active, role, hint]);

  if (!active) {
    const state = { pressed: false, hovered: false, focused: false };
    return (
      <View {...(rest as object)} ref={element} style={typeof style === 'function' ? style(state) : style}>
        {typeof children === 'function' ? children(state) : children}
      </View>
    );
  }
  const outlineColor = focusColors[themeMode === 'dark' ? 'cta-cta-focus-dark' : 'cta-cta-focus'];
  const browserProps = {
    dataSet: { press: feedback },
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => !disabled && pressByKey(event, role),
  };
  return (
    <NativePressable
      {...rest}
      {...(browserProps as object)}
      ref={element}
      disabled={disabled}
      style={(state) => [
        { outlineColor, pointerEvents: 'auto' },
        typeof style === 'function' ? style(state as PressState) : style,
      ]}
    >
      {children as NativeProps['children']}
    </NativePressable>
  );
}
