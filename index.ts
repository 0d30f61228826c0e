import './src/core/host/connectNative'
import './src/app/start'
