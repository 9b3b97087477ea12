using SkiaSharp;

namespace Kelmo.Games.EliasEliseu2;

/// <summary>How the sum stands in a row: each die and its slot on a board of their colour, and at the end Kiro's feet with the slot for his steps.</summary>
readonly record struct Sum(int Level)
{
    const float Die = 104, Slot = 94, Gap = 6, Sign = 58, Part = Die + Gap + Slot + Sign, Feet = 84, End = Feet + Gap + Slot;

    public int Dice => Level < 2 ? 2 : 3;

    /// <summary>With three dice it has to fit between the lever and the tick.</summary>
    public float Size => Level < 2 ? 1 : 0.94f;

    float Left => -(Dice * Part + End) / 2;

    public float DieAt(int i) => Left + i * Part + Die / 2;

    /// <summary>The last one is that of the result.</summary>
    public float SlotAt(int i) => i == Dice ? -Left - Slot / 2 : Left + i * Part + Die + Gap + Slot / 2;

    /// <summary>A number that is let go on the die itself, or on the feet, is meant for the slot beside it.</summary>
    public SceneObject RoomAround(int i)
    {
        float before = (i == Dice ? Feet : Die) + Gap;
        return new("Room", at: (-before / 2, 0)) { new TapArea(before + Slot, Die) };
    }

    /// <summary>What dice and slots lie on, with the signs between.</summary>
    public SceneObject Ground()
    {
        Sum sum = this;
        Picture[] signs = Level switch { 0 => [Pictures.Plus, Pictures.EqualTo], 1 => [Pictures.Minus, Pictures.EqualTo], _ => [Pictures.Plus, Pictures.Minus, Pictures.EqualTo] };
        return new("Ground")
        {
            Enumerable.Range(0, Dice).Select(i => new Prop(Pictures.DieBoards[i], at: (sum.Left + i * Part + (Die + Gap + Slot) / 2, 0))),
            new Prop(Pictures.StepsBoard, at: (-Left - End / 2, 0)), new Prop(Pictures.Feet, at: (-Left - End + Feet / 2, 0)),
            signs.Select((sign, i) => new Prop(sign, at: (sum.Left + (i + 1) * Part - Sign / 2, 0))),
        };
    }

    public static Picture BoardOf(SKColor colour, bool isResult = false) => Pen.Draw(pen =>
    {
        float wide = (isResult ? End : Die + Gap + Slot) + 18;
        pen.Fill(Shape.Box(-wide / 2, -61, wide, 122, 28), Mix(colour, Milk, 0.55f), 6);
    });

    public Picture SlotLook(int i) => i == Dice ? Pictures.ResultSlot : Pictures.Slots[i];
}
