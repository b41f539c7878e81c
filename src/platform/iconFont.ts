// On phones the icon font is a part of the installed app.
export {};
