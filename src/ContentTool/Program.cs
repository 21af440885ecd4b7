using Gorvath.ContentTool;

switch (args)
{
    case ["data", var root, var output, var isComplete]:
        return DataBuild.Run(root, output, bool.Parse(isComplete));
    case ["sheets" or "parts" or "scene", _, ..]:
        return Sheets.Run(args[0], args[1..]);
    case ["sounds", ..]:
        return SoundSheets.Run(args[1..]);
    default:
        Console.Error.WriteLine("data ROOT OUTPUT COMPLETE, sheets FOLDER, sounds FOLDER OUT");
        return 1;
}
