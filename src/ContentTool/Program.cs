using Gorvath.ContentTool;

return args switch
{
    ["sheets" or "parts" or "scene", _, ..] => Sheets.Run(args[0], args[1..]),
    ["sounds", ..] => SoundSheets.Run(args[1..]),
    _ => 0,
};
