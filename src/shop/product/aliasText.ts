/** The other names of a raw material in brackets. A service may write a single one as text. */
export const aliasText = (alias: string | string[] = [], separator = '/') => {
  const names = [alias].flat().filter(Boolean)
  return names.length > 0 ? `(${names.join(separator)})` : ''
}
