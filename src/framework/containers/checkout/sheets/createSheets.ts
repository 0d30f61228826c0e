import type { OpenSheet, SheetName, SheetPayloads } from './payloads'

export type SheetHandle<Payload> = {
  /** False when there is nothing to show. */
  open(payload: Payload): boolean
  close(): void
}

/** The one way to open each sheet of the page. One that isn't on the page stays closed. */
export function createSheets() {
  const handles: { [Name in SheetName]?: SheetHandle<SheetPayloads[Name]> | null } = {}
  const open = (name: SheetName, payload?: unknown) =>
    (handles[name] as SheetHandle<unknown> | undefined)?.open(payload) ?? false

  return {
    open: open as OpenSheet,
    close: (name: SheetName) => handles[name]?.close(),
    attach<Name extends SheetName>(name: Name, handle: SheetHandle<SheetPayloads[Name]> | null) {
      Object.assign(handles, { [name]: handle })
    },
  }
}

export type Sheets = ReturnType<typeof createSheets>
