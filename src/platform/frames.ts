export {}; // phones draw while the script works
