namespace Kelmo.Games.EliasEliseu2;

/// <summary>How the sum stands in a row: beside each die the place for its number, and at the end a golden frame for Kiro's steps.</summary>
readonly record struct Sum(int Level)
{
    const float Die = 132, Slot = Pictures.Tile, Gap = 6, Sign = 64, Part = Die + Gap + Slot + Sign, Frame = 142;

    public int Dice => Level < 2 ? 2 : 3;

    /// <summary>With three dice it has to leave room for the tick.</summary>
    public (Vector2 At, float Size) Place => Level < 2 ? (new(0, -158), 1) : (new(-86, -158), 0.93f);

    float Left => -(Dice * Part + Frame) / 2;

    public float DieAt(int i) => Left + i * Part + Die / 2;

    /// <summary>The last one is that of the result.</summary>
    public float SlotAt(int i) => i == Dice ? -Left - Frame / 2 : Left + i * Part + Die + Gap + Slot / 2;

    /// <summary>A number that is let go on the die itself is meant for the slot beside it.</summary>
    public SceneObject RoomAround(int i)
    {
        float before = i == Dice ? 0 : Die + Gap;
        return new("Room", at: (-before / 2, 0)) { new TapArea(before + Slot, Die) };
    }

    /// <summary>The golden frame, and the signs between.</summary>
    public IEnumerable<SceneObject> Ground()
    {
        Sum sum = this;
        yield return new Prop(Pictures.ResultFrame, at: (SlotAt(Dice), 0));
        foreach (SceneObject sign in Enumerable.Range(1, Dice).Select(i => new Prop(sum.SignBefore(i), at: (sum.Left + i * Part - Sign / 2, 0)))) yield return sign;
    }

    public Picture SignBefore(int i) => i == Dice ? Pictures.EqualTo : IsTaken(i) ? Pictures.Minus : Pictures.Plus;

    /// <summary>The stones before Kiro, when such numbers lie beside the dice: one die's after the other's; what is taken away is taken from their end.</summary>
    public IReadOnlyList<Picture> OnPath(IReadOnlyList<int> numbers)
    {
        var stones = new List<Picture>();
        for (int die = 0; die < Dice; die++)
            for (int i = 0; i < numbers[die]; i++)
                if (!IsTaken(die)) stones.Add(Pictures.Stones[die]);
                else if (i < stones.Count) stones[^(i + 1)] = Pictures.TakenStones[die];
        return stones;
    }

    public Picture SlotLook(int i) => i == Dice ? Pictures.ResultSlot : Pictures.Slots[i];

    bool IsTaken(int die) => die == 2 || (die == 1 && Level == 1);
}
