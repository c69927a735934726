/** Dots, bars and the like: boxes without content. Those that stand for "off" are translucent, so written `rgba(`. */
const mark = "div:empty[style*='background-color: rgb('][style*=radius]:not([aria-busy])";
const selected = ':is([aria-pressed=true], [role=tab][aria-selected=true])';
const switchedOn = '[role=switch][aria-checked=true]';

/**
 * A contrast theme of Windows takes away the app's colours, and with them all that shows by its background alone. Here
 * this gets outlines and the theme's own colours, so that no component needs to know of it.
 */
export const contrastThemes = `
@media (forced-colors: active) {
  svg[fill] { fill: currentColor }
  [role=progressbar] circle { stroke: currentColor !important }
  :is(div, dialog, button)[style*=background][style*=radius]:not(:focus-visible) {
    outline: 1px solid; outline-offset: -1px }
  [data-press=button]:not([style*=background-color]) { text-decoration: underline }
  [aria-disabled=true], [aria-disabled=true] * { color: GrayText !important }
  ${mark} { background-color: CanvasText !important }
  ${selected}, ${switchedOn} div:has(> ${mark}) { background-color: Highlight !important }
  ${selected}:focus-visible { outline: 2px solid HighlightText !important; outline-offset: -4px }
  ${selected} * { forced-color-adjust: none; color: HighlightText !important }
  ${switchedOn} ${mark} { background-color: HighlightText !important }
}`;
