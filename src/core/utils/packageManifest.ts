/*
 * Gives the app the version stated in its own package.json.
 */
import { version } from '../../../package.json'

export const bundleVersion: string = version
