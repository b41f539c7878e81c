export {}; // in a browser there is nothing to prepare
