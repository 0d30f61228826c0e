/** The record as the part of an address behind the question mark. */
export const objectToQueryString = (record: Record<string, unknown>) =>
  Object.entries(record)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&')
