import type { ReactNode } from 'react';

export function Panel({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section aria-label={title}>
      <h2>{title}</h2>
      {children}
    </section>
  );
}

export function Field({ label, children }: { label: string; children: ReactNode }) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the control is the child
    <label>
      <span>{label}</span>
      {children}
    </label>
  );
}

interface ChoiceProps<Value extends string | number> {
  label: string;
  value: Value;
  /** Pairs of value and text. */
  options: readonly (readonly [Value, string])[];
  onChange: (value: Value) => void;
}

/** A value that is none of the options, since the app or a test set it, is shown as it is. */
export function Choice<Value extends string | number>({
  label,
  value,
  options,
  onChange,
}: ChoiceProps<Value>) {
  const isKnown = options.some(([option]) => option === value);
  const shown = isKnown ? options : [...options, [value, String(value)] as const];
  return (
    <Field label={label}>
      <select
        value={value}
        onChange={({ target }) => {
          const chosen = shown[target.selectedIndex];
          if (chosen) onChange(chosen[0]);
        }}
      >
        {shown.map(([option, text]) => (
          <option key={option} value={option}>
            {text}
          </option>
        ))}
      </select>
    </Field>
  );
}

export function Switch(props: { label: string; value: boolean; onChange: (value: boolean) => void }) {
  return (
    <Field label={props.label}>
      <input
        type="checkbox"
        className="switch"
        checked={props.value}
        onChange={({ target }) => props.onChange(target.checked)}
      />
    </Field>
  );
}

/** Takes over what was typed when the field is left. */
export function TextLine(props: { label: string; value: string; onChange: (value: string) => void }) {
  return (
    <Field label={props.label}>
      <input
        key={props.value}
        defaultValue={props.value}
        onBlur={({ target }) => target.value !== props.value && props.onChange(target.value)}
        onKeyDown={({ key, currentTarget }) => key === 'Enter' && currentTarget.blur()}
      />
    </Field>
  );
}
