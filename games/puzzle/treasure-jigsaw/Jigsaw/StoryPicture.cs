using SkiaSharp;

namespace Kelmo.Games.TesouroCeu;

/// <summary>A scene of the week's film, cut to the shape of the jigsaw.</summary>
sealed class StoryPicture
{
    public static readonly Vector2 Size = new(724, 543);

    /// <summary>So much of a scene's height is seen from close by. What is left out is sky.</summary>
    const float Close = 0.88f;

    readonly Lazy<int[]>[] numbers;

    /// <param name="still">Gives the scene. Reading a film takes a while too, so it is asked when the picture is first painted.</param>
    /// <param name="middle">What stands in its middle, in units from that of the scene.</param>
    public StoryPicture(Func<Picture> still, float middle, bool isClose)
    {
        float high = Films.Still.Size.Y, scale = Size.Y / high / (isClose ? Close : 1);
        SKRect room = SKRect.Create(-Size.X / 2, -Size.Y / 2, Size.X, Size.Y);
        Whole = Pen.Draw(pen => pen.Inside(Shape.Box(room.Left, room.Top, room.Width, room.Height, 0),
            () => pen.At(-middle * scale, (Size.Y - high * scale) / 2, scale, () => still().Draw(pen.Canvas))), room);
        numbers = [.. Enum.GetValues<GameDifficulty>().Select(size => new Lazy<int[]>(() => KnobbedParts.Numbers(Whole, Side(size), Side(size))))];
    }

    public Picture Whole { get; }

    /// <summary>So many pieces stand side by side, and as many on each other.</summary>
    public static int Side(GameDifficulty size) => (int)size + 2;

    /// <summary>One for each piece. Two that look the same and have the same shape share one, so that either fits where the other belongs.</summary>
    public int[] Numbers(GameDifficulty size) => numbers[(int)size].Value;

    /// <summary>A scene of a film takes a while to be put together: this is done beside the play, before the picture is needed.</summary>
    public void Prepare(GameDifficulty size) => Task.Run(() => Numbers(size));
}
