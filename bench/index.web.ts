/*
 * Starts the bare page at /bare, and the shop elsewhere.
 */
import 'expo'
import '../preview/browser/connect'

void (location.pathname === '/bare' ? import('./bare/start') : import('../index.web'))
