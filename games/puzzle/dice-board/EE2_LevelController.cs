namespace Kelmo.Games.EliasEliseu2;

/// <summary>A turn: the lever throws the dice, numbers are laid into the sum, and when it is right, Kiro walks.</summary>
sealed class EE2_LevelController : Component
{
    const float LeverSeconds = 0.3f;

    public required SceneObject lever0;

    /// <summary>The larger, the smaller, and in the last level a third one.</summary>
    public required IReadOnlyList<Die> Dice { get; init; }

    /// <summary>Stands where the third die would lie when it is looked for.</summary>
    public required SceneObject unknown;

    /// <summary>One for each die, the last for the result.</summary>
    public required EE2_SlotInfo[] slots;

    public required Footsteps Footsteps { get; init; }

    public required SpokenText Voice { get; init; }

    public required Sum Sum { get; init; }

    /// <summary>Where ravens fly with what was wrong.</summary>
    public required SceneObject Air { get; init; }

    /// <summary>The stone to which he is sent.</summary>
    public int tileIndex;

    public bool canPull = true;

    readonly AudioClip pullLever = Sounds.Effect("knock"), rolls = Sounds.Effect("stone-drop"), putNumber = Sounds.Effect("tap");

    Roll? roll;
    int throws;

    /// <summary>What was wrong is seen, and will be fetched.</summary>
    bool isMarked;

    /// <summary>The child knows the golden frame.</summary>
    bool hasLaidResult;

    public static EE2_LevelController instance => Scenes.Find<EE2_LevelController>()!;

    /// <summary>The dice lie there, until he has arrived.</summary>
    public bool IsCounting => roll is not null;

    /// <summary>The dice lie there to be counted, and nobody is on his way.</summary>
    public bool IsAsking => Manager.isPlaying && IsCounting && !EE2_CharacterController.instance.IsOnWay;

    /// <summary>Something lies in each slot.</summary>
    public bool IsFull => slots.All(slot => slot.value is not null);

    /// <summary>Nobody has to find out what the golden frame is for: until a number was once laid there.</summary>
    public bool ShowsResult => IsAsking && !isMarked && !hasLaidResult && slots[^1].value is null && slots[..^1].All(slot => slot.value is not null);

    public bool CanPull => Manager.isPlaying && canPull && !EE2_CharacterController.instance.IsOnWay;

    /// <summary>Sums that weren't right.</summary>
    public int Mistakes { get; private set; }

    /// <summary>Slots with another number than the dice say, or with none.</summary>
    public IEnumerable<EE2_SlotInfo> Wrong => slots.Where((slot, i) => slot.value != roll?.Answers[i]);

    static EE2_GameManager Manager => EE2_GameManager.instance;

    public void PullLever()
    {
        if (!CanPull) return;
        lever0.Scale = new Vector2(1, -1);
        lever0.Later(LeverSeconds, () => lever0.Scale = Vector2.One);
        pullLever.Play();
        Roll thrown = Roll.Throw(Manager.GetLevelIndex());
        Begin(throws > 0 ? thrown : thrown with { AsksThird = false });          // one sees first how the third one is taken away
    }

    /// <summary>The dice fall.</summary>
    internal void Begin(Roll thrown)
    {
        roll = thrown;
        canPull = false;
        rolls.Play();
        Dice[0].Fall(thrown.Larger);
        Dice[1].Fall(thrown.Smaller);
        if (thrown.AsksThird) Voice.Text = Texts.Get("hides");
        else if (throws == 0 && Manager.GetLevelIndex() == 0) Voice.Text = Texts.Get("lay");
        throws++;
        if (Dice.Count < 3) return;
        unknown.Active = thrown.AsksThird;
        if (thrown.AsksThird) Lay(slots[^1], thrown.Result);
        else Dice[2].Fall(thrown.Third);
    }

    /// <summary>What belongs into this slot now.</summary>
    public int? Answer(EE2_SlotInfo slot) => roll?.Answers[slots.ToList().IndexOf(slot)];

    public void PutNumber(EE2_PieceBehaviour piece, EE2_SlotInfo parent)
    {
        Lay(parent, piece.value);
        hasLaidResult |= parent == slots[^1];
        putNumber.Play();
    }

    /// <summary>The sum was right.</summary>
    public void Go()
    {
        tileIndex += roll!.Value.Result;
        canPull = true;
        if (roll.Value.Result > 0) Voice.Text = string.Format(null, Texts.Get(roll.Value.Result == 1 ? "step" : "steps"), roll.Value.Result);
        EE2_CharacterController.instance.CanWalk(tileIndex);
    }

    /// <summary>The dice whose dots weren't counted well hop: look here. For the result, all of them do.</summary>
    public void CountMistake()
    {
        Mistakes++;
        Led.Loses();                                                  // nothing else can be lost here
        isMarked = true;
        bool isResult = Wrong.Contains(slots[^1]);
        for (int i = 0; i < Dice.Count; i++)
            if (isResult || Wrong.Contains(slots[i])) Dice[i].Object.PunchScale(new Vector2(0.2f), 0.6f);
        Voice.Text = Texts.Get("again");
        EE2_CharacterController.instance.BeStartled();
    }

    /// <summary>The ravens fetch what was wrong, and the dice can be thrown again.</summary>
    public void StartAnew(IEnumerable<EE2_SlotInfo> wrong)
    {
        foreach (EE2_SlotInfo slot in wrong) slot.BeRobbed(Air);
        ResetValues();
    }

    public void ResetValues()
    {
        roll = null;
        isMarked = false;
        canPull = true;
        unknown.Active = false;
        Footsteps.Clear();
        foreach (Die die in Dice) die.Object.Active = false;
        foreach (EE2_SlotInfo slot in slots) slot.Clear();
    }

    void Lay(EE2_SlotInfo slot, int number)
    {
        slot.Show(number);
        Footsteps.Show(tileIndex, Sum.OnPath([.. slots.Select(it => it.value ?? 0)]), slots[^1].value ?? 0);
    }
}
