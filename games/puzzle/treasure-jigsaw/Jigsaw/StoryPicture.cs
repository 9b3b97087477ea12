using SkiaSharp;

namespace Kelmo.Games.TesouroCeu;

/// <summary>A scene of the week's film, cut to the shape of the jigsaw.</summary>
sealed class StoryPicture
{
    public static readonly Vector2 Size = new(724, 543);

    readonly Lazy<int[]>[] numbers;

    /// <param name="still">Gives the scene. Reading a film takes a while too, so it is asked when the picture is first painted.</param>
    /// <param name="middle">What stands in its middle, in units from that of the scene, y upwards.</param>
    /// <param name="near">1 shows the whole height of the scene.</param>
    public StoryPicture(Func<Picture> still, Vector2 middle, float near)
    {
        float scale = Size.Y / Films.Still.Size.Y * near;
        SKRect room = SKRect.Create(-Size.X / 2, -Size.Y / 2, Size.X, Size.Y);
        Picture cut = Pen.Draw(pen => pen.Inside(Shape.Box(room.Left, room.Top, room.Width, room.Height, 0),
            () => pen.At(-middle.X * scale, middle.Y * scale, scale, () => still().Draw(pen.Canvas))), room);
        // As paint for its own room: else what is made of it, a card to tap too, would be as large as the whole scene.
        Whole = Pen.Draw(pen =>
        {
            using SKShader look = cut.Tiles();
            using var paint = new SKPaint { Shader = look };
            pen.At(room.Left, room.Top, 1, () => pen.Canvas.DrawRect(0, 0, room.Width, room.Height, paint));
        }, room);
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
