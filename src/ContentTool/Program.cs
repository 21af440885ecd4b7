/*
 * Picks one job by the shape of the command line and returns its exit code, 0 or 1 where it is set
 * here.
 */
using Gorvath;
using Gorvath.ContentTool;

try
{
    return Do(args);
}
catch (DirectoryNotFoundException e)
{
    // A missing folder ends in one line of text and exit code 1 instead of a stack trace.
    Console.Error.WriteLine(e.Message); // started somewhere else
    return 1;
}

static int Do(string[] args)
{
    switch (args)
    {
        case ["data", var root, var output, var isComplete]:
            return DataBuild.Run(root, output, bool.Parse(isComplete));
        // At least one word must follow; the command itself goes along as the first argument,
        // since three commands share this entry.
        case ["sheets" or "parts" or "scene", _, ..]:
            return Sheets.Run(args[0], args[1..]);
        case ["sounds", ..]:
            return SoundSheets.Run(args[1..]);
        case ["number"]:
            return DeveloperWork.Number(Path.Combine(Sheets.Root(), "artifacts"));
        case ["texts", var file, "zh" or "en"]:
            return DeveloperWork.MoveTexts(file, isChinese: args[2] == "zh");
        case ["mark"]:
            FileEncodeWork.DoWork();
            return 0;
        default:
            Console.Error.WriteLine("data ROOT OUTPUT COMPLETE, sheets FOLDER, sounds FOLDER OUT, number, texts FILE zh|en, mark");
            return 1;
    }
}
