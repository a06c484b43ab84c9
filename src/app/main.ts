import './shell/shell.css';
import { startKit } from './kit/start';
import { start } from './shell/start';

startKit();
start();
