/** Other names of a raw material: "(Rohu / Rui)". */
export const aliasText = (alias: string[] = []) => (alias.length > 0 ? `(${alias.join(' / ')})` : '')
