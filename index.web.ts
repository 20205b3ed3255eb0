// Installs the global on which the browser versions of Expo's modules are built.
import 'expo';
// In a browser the sandbox stands where the native host would, and starts the layer itself.
import './sandbox/web/main';
