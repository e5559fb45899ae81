namespace Tallowmark.Content;

/// <summary>
/// Names of a few idle objects in the manager's scene. The manager reads them at start-up and finds the keys
/// of the table bundle and of the save files among them; the packer of the bundle reads them here.
/// Other names mean that no file written before can be read.
/// </summary>
public static class EncryptionKeys
{
    /// <summary>The manager's list <c>obj_name</c>: the 26 characters after the first two are entry 100 - i of the key table.</summary>
    public static readonly string[] Name =
    [
        "r09qa137i3vuwzw3btso7jx4b5ol",
        "iq0c6tph8gbj2bi8yaiztzod3s3y",
        "ya0cdnyaw7pfhjdar4q5qiyu3dlb",
        "b32q5xtuoz60ywd80wa8qnht7q4o",
        "xdeinlv0rmb7f3hphf6q0fyrpdkn",
        "zk5s4xvozimv3686mteyr5cvcqk0",
        "ep4rsh2kei7dfh22z39qmvj0i2yl",
        "1cyiszurabkf9l3ferf6s9nf0gf2",
        "hhafv1wj9v0phgxbhpxwneu6j9s4",
    ];

    /// <summary>The manager's list <c>obj_nameb</c>: the entries that are the key of the bundle and of the save files.</summary>
    public static readonly string[] Nameb = ["96", "93"];

    public static string BundleKey => Name[100 - int.Parse(Nameb[0])].Substring(2, 26);
}
