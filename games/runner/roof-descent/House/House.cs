using System.Globalization;

namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>A thing in the way, by its place in the house.</summary>
/// <param name="Y">Its height.</param>
readonly record struct Obstacle(string Kind, float Y, bool IsLeft);

/// <summary>
/// The tall house that <c>house.txt</c> describes, cut open. All floors have a wide hole in the middle, through which the mat sinks;
/// at its sides stand the people who live there. The roof is at 0, and ten units are as high as the screen.
/// </summary>
sealed class House
{
    public const float Pixel = 1 / 72f, FloorHeight = 11, Roof = 0.4f;

    /// <summary>So far to each side the mat can go.</summary>
    public const float Reach = 4.6f;

    /// <summary>The layers of what touches what.</summary>
    public const int Mat = 2, Dangers = 3;

    readonly List<string> floors = [];
    readonly List<Obstacle> obstacles = [];

    public House(IEnumerable<string> lines)
    {
        foreach (string line in lines)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length == 0 || words[0] == "#") continue;
            if (words.Length == 1) floors.Add(words[0]);
            else obstacles.Add(new Obstacle(words[1], Ceiling(floors.Count - 1) - float.Parse(words[0], CultureInfo.InvariantCulture), words[2] == "left"));
        }
    }

    /// <summary>From the roof down, by the names of their pictures.</summary>
    public IReadOnlyList<string> Floors => floors;

    public IReadOnlyList<Obstacle> Obstacles => obstacles;

    /// <summary>Where Jesus is, and everybody who wants to hear him.</summary>
    public float Ground => Ceiling(floors.Count + 1);

    public static float Ceiling(int floor) => Roof - floor * FloorHeight;

    /// <summary>The free side of something that stands at one side of the way; nothing for a mat that passes it anyway.</summary>
    /// <param name="room">So far from its middle the mat is safe.</param>
    /// <param name="ahead">So far above it one should begin to steer.</param>
    public static Vector2 Beside(Vector2 obstacle, float room, float ahead, Vector2 mat)
    {
        float above = mat.Y - obstacle.Y, away = obstacle.X < 0 ? 1 : -1;
        return above > -1.5f && above < ahead && (mat.X - obstacle.X) * away < room ? new Vector2(away, 0) : default;
    }
}
