namespace Kelmo.Films;

/// <summary>A theme's story as a film: scenes, and a sentence to take home. README.md in this folder tells how one is written.</summary>
/// <param name="IsQuiet">It ends sadly: no paper rains.</param>
public sealed record Film(string Music, IReadOnlyList<FilmScene> Scenes, Term TakeHome, bool IsQuiet = false);

/// <summary>One place, and what happens there. Between two scenes the picture changes softly.</summary>
public sealed record FilmScene(Picture Place, Daylight Hour, FilmView View, IReadOnlyList<FilmMoment> Moments)
{
    /// <summary>The place in the scene's own light.</summary>
    public Picture Land => Place.In(Hour);
}

/// <summary>How near the picture is, and what it looks at: units from the middle of the stage. It travels when the two differ.</summary>
public sealed record FilmView(float Zoom, float From, float To);

/// <summary>What the narrator says at one go, and what is seen meanwhile. Without words one only looks.</summary>
public sealed record FilmMoment(IReadOnlyList<FilmPart> Parts, IReadOnlyList<FilmSound> Sounds, Term? Words);

/// <summary>What one player, or a group of the same name, does in a moment.</summary>
/// <param name="Line">Where it stands in the file.</param>
public sealed record FilmPart(string Name, int Count, bool IsAnother, IReadOnlyList<Act> Acts, int Line)
{
    /// <summary>The plain name is always the first one's: "sheep", "anothersheep".</summary>
    public string Role => IsAnother ? "another" + Name : Name;
}

/// <param name="After">Seconds from the beginning of the moment.</param>
public sealed record FilmSound(string Name, float After);
