using System.Globalization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Tables whose rows are written outside the game, as XML.</summary>
internal static class XmlTable
{
    public static string xmlDirPath => Storage.Folder + "/Xml_work";

    /// <summary>
    /// Gives the table the rows of the file, in place of its own, and puts the file aside. What can't be read changes nothing; a row
    /// that the database refuses ends the import, and the file stays to be mended and imported again.
    /// </summary>
    /// <param name="listName">How errors call the rows.</param>
    public static void Import<TFile, TRow>(string fileName, string listName, string tableName, Func<TFile, List<TRow>> getRows, Action<string, TRow> insert)
        where TFile : class
    {
        string path = $"{xmlDirPath}/{fileName}.xml";
        if (!XmlWork.CheckExist(path)) throw new ArgumentException(fileName + " file not exist");
        if (XmlWork.Load<TFile>(path) is not { } file || getRows(file) is not { Count: > 0 } rows) throw new ArgumentException(listName + " list Error");
        CleanDBTable(tableName);
        foreach (var row in rows) insert(tableName, row);
        XmlWork.RenameFile(xmlDirPath, fileName + ".xml", $"{fileName}_{TimeStamp()}.xml");
    }

    public static void CleanDBTable(string tableName) => DbManager.GetInstance().DeleteFullTable(tableName);

    /// <summary>Numbers get a point, whatever the system's language; what is missing is empty.</summary>
    public static string[] Texts(params object?[] values) => [.. values.Select(static value => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "")];

    /// <summary>For names of files: local time to the second.</summary>
    public static string TimeStamp() => Clock.Calendar().ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture);
}
