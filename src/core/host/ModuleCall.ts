/** Calls a method of one host module. */
export type ModuleCall = (method: string, ...args: unknown[]) => any
