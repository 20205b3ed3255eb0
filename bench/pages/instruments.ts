// Imported for its effect, before the sandbox: React looks for its hook only as it loads.
import { countRequests } from './activity';
import { followCommits } from './commits';

followCommits();
countRequests();
