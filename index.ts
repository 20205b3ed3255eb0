/*
 * Starts the app on native platforms; browsers enter through index.web.ts.
 */
import { start } from './src/entry/start';

start();
