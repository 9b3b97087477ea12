namespace Kelmo.Games.EliasEliseu2;

/// <summary>How dice, slots and signs stand in a row: each die before its slot, the result at the end.</summary>
readonly record struct Sum(int Level)
{
    const float Die = 104, Slot = 94, Gap = 6, Sign = 54, Part = Die + Gap + Slot + Sign;

    public int Dice => Level < 2 ? 2 : 3;

    float Left => -(Dice * Part + Slot) / 2;

    public float DieAt(int i) => Left + i * Part + Die / 2;

    /// <summary>The last one is that of the result.</summary>
    public float SlotAt(int i) => i == Dice ? -Left - Slot / 2 : Left + i * Part + Die + Gap + Slot / 2;

    public SceneObject Signs()
    {
        Sum sum = this;
        Picture[] signs = Level switch { 0 => [Pictures.Plus, Pictures.EqualTo], 1 => [Pictures.Minus, Pictures.EqualTo], _ => [Pictures.Plus, Pictures.Minus, Pictures.EqualTo] };
        return new("Signs") { signs.Select((sign, i) => new Prop(sign, at: (sum.Left + (i + 1) * Part - Sign / 2, 0))) };
    }

    public Picture SlotLook(int i) => i == Dice ? Pictures.ResultSlot : Pictures.Slots[i];
}
