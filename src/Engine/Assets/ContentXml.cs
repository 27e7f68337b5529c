using System.Xml;
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>Folders whose files are lists of XML elements, all of which belong together.</summary>
internal static class ContentXml
{
    /// <summary>The elements below the roots of all files, with their file's name for messages. A file that doesn't parse is reported.</summary>
    public static IEnumerable<(XElement Element, string File)> Read(string folder)
    {
        foreach (string path in Content.Paths(folder))
        {
            string file = Content.Display(path);
            XElement root;
            try
            {
                root = XDocument.Load(path, LoadOptions.SetLineInfo).Root!;
            }
            catch (XmlException exception)
            {
                ContentFaults.Report(file, exception.LineNumber, exception.Message);
                continue;
            }
            foreach (XElement element in root.Elements()) yield return (element, file);
        }
    }
}
