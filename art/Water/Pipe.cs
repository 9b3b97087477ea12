using System.Collections.Concurrent;

namespace Art;

/// <summary>
/// A piece of pipe on a board. It can be turned, and water creeps through it:
/// <code>
/// var pipe = new Pipe(Sides.Left | Sides.Up, Linen);
/// pipe.Turn();                                       // now it joins above and right
/// pipe.From = Sides.Up; pipe.Water = 0.5f;           // half way through
/// </code>
/// </summary>
public sealed class Pipe : SceneObject
{
    static readonly ConcurrentDictionary<(Sides, SKColor), Picture> drawn = new();

    readonly SKColor colour;
    readonly Image body;
    readonly Stream stream = new();

    Tween? turning;

    public Pipe(Sides open, SKColor colour, Place at = default, float scale = 1) : base("Pipe", at, scale)
    {
        this.colour = colour;
        body = new Image(Look(open, colour)) { Touchable = true };
        Add(body);
        Add(stream);
        stream.Looks = [.. Enumerable.Range(0, 4).Select(turns => Look(Turned(open, turns), colour))];
        Open = open;
    }

    /// <summary>Its open sides, as they are on the screen.</summary>
    public Sides Open
    {
        get;
        set
        {
            field = value;
            stream.Open = value;
            body.Picture = Look(value, colour);
        }
    }

    /// <summary>Where the water comes in.</summary>
    public Sides From { get => stream.From; set => stream.From = value; }

    /// <summary>How far it has come, from 0 to 1.</summary>
    public float Water { get => stream.Far; set => stream.Far = value; }

    /// <summary>What is left, right, above or below, on the other side.</summary>
    public static Sides Opposite(Sides side) => Turned(side, 2);

    public static Sides Turned(Sides sides, int quarters)
    {
        const int All = 15;
        int turns = quarters & 3, bits = (int)sides << turns;
        return (Sides)((bits | bits >> 4) & All);
    }

    /// <summary>A quarter clockwise. It opens to its new sides at once, and is seen to turn there.</summary>
    public void Turn(float seconds = 0.45f)
    {
        turning?.Stop();
        Open = Turned(Open, 1);
        Angle = 90;                                                   // so it still looks as before, and the light stays at the upper left
        turning = this.TurnTo(0, seconds, Ease.OutBack);
    }

    static Picture Look(Sides open, SKColor colour) => drawn.GetOrAdd((open, colour), key => Pen.Draw(pen => Things.Pipe(pen, key.Item1, key.Item2)));

    /// <summary>Water behind the window of the pipe.</summary>
    sealed class Stream : Visual
    {
        const int Steps = 24;

        (Sides Open, Sides From, int Far) drawnAt;
        SKPath? way;

        public Sides Open, From;
        public float Far;
        public Picture[] Looks = [];

        public override IEnumerable<Picture> Pictures => Looks;

        public override SKRect Bounds => default;

        public override void Draw(Painter painter)
        {
            var now = (Open, From, (int)(Math.Clamp(Far, 0, 1) * Steps));
            if (now.Item3 == 0) return;
            if (way is null || now != drawnAt) (way, drawnAt) = (Things.PipeWay(Open, From, now.Item3 / (float)Steps), now);
            painter.Draw(way, 33, Things.Stream, Object);
            painter.Draw(way, 7, Things.StreamLight, Object);
        }
    }
}
