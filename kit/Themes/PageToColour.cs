using System.Globalization;
using Kelmo.Films;
using SkiaSharp;

namespace Kelmo;

/// <summary>A drawing of a theme to colour, put together from people, animals and things, and a phrase that goes with it.</summary>
public sealed record PageToColour(Term Phrase, IReadOnlyList<PageToColour.Item> Items)
{
    /// <summary>Its middle is at 0, and things stand on the lower edge.</summary>
    public static readonly Vector2 Size = new(900, 560);

    /// <summary>What a small finger can hit.</summary>
    const float SmallestArea = 40;

    /// <param name="X">Its middle, from that of the page.</param>
    /// <param name="Y">How high above the ground it stands.</param>
    public sealed record Item(string Drawn, float X, float Y, float Height, bool FacesLeft)
    {
        readonly Lazy<SKRect> bounds = new(() => Wardrobe.Picture(Drawn).Bounds);

        /// <summary>Where it is on the page, with y downwards.</summary>
        internal SKRect Room
        {
            get
            {
                float scale = Height / bounds.Value.Height, wide = bounds.Value.Width * scale;
                return SKRect.Create(X - wide / 2, Size.Y / 2 - Y - Height, wide, Height);
            }
        }

        internal void Draw(Pen pen)
        {
            float scale = Height / bounds.Value.Height, middle = bounds.Value.MidX * (FacesLeft ? -scale : scale);
            pen.At(X - middle, Size.Y / 2 - Y - bounds.Value.Bottom * scale, scale, () => Wardrobe.Pen(Drawn)!(pen), flip: FacesLeft);
        }

        internal static Item Read(ThemeLine line)
        {
            string[] words = line.Text.Split(' ');
            bool left = words[^1] == "left";
            if (left) words = words[..^1];
            if (words.Length < 4 || !Number(words[^3], out float x) || !Number(words[^2], out float y) || !Number(words[^1], out float height))
                throw line.Fault("a drawing is made of lines like \"Noah -230 0 420\": who, from the middle, above the ground, how high; \"left\" turns it round");
            string drawn = string.Join(' ', words[..^3]);
            return Wardrobe.Pen(drawn) is null ? throw line.Fault($"\"{drawn}\" can't be coloured") : new Item(drawn, x, y, height, left);
        }

        static bool Number(string word, out float number) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
    }

    static readonly SKRect page = SKRect.Create(-Size.X / 2, -Size.Y / 2, Size.X, Size.Y);

    /// <summary>A square page: more sky above the same people, and more ground below.</summary>
    public static readonly SKRect Card = SKRect.Create(-Size.X / 2, -500, Size.X, Size.X);

    readonly Lazy<PageGround> ground = new(() => new PageGround(Items));

    /// <summary>A fresh page, with y downwards from its middle as in all drawing.</summary>
    public ColouringPage NewPage() => new(pen => Draw(pen, page), SmallestArea);

    /// <summary>A fresh square card to colour, on which words find room above the people.</summary>
    public ColouringPage NewCard() => new(pen => Draw(pen, Card), SmallestArea);

    /// <summary>The page in its own colours.</summary>
    public Picture Coloured => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(page.Left, page.Top, page.Width, page.Height, 20), Mix(Sky, Milk, 0.6f));
        Draw(pen, page);
    });

    void Draw(Pen pen, SKRect room)
    {
        ground.Value.Draw(pen, room);
        foreach (Item item in Items) item.Draw(pen);
    }

    internal static List<PageToColour> Read(IEnumerable<string> lines, Action<ThemeFault> tell) =>
        ThemeText.Read(lines, block => new PageToColour(block[0].Words(), [.. block.Skip(1).Select(Item.Read)]), tell);
}
