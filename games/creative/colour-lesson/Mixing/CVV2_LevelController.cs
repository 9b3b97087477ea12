namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Takes the colours that are brought to the vat, and judges them when they are stirred.</summary>
sealed class CVV2_LevelController(CVV2_Questions question, DyeTable table, CVV2_UIController ui) : Component
{
    readonly AudioClip splash = Sounds.Effect("splash"), water = Sounds.Effect("bubbles");
    readonly List<int> colorsPicked = [];
    bool isStirred;

    public required EndPanel victoryPart1GO { get; init; }

    /// <summary>Made for what has come out.</summary>
    public required Func<IReadOnlyList<int>, EndPanel> DefeatPart1 { get; init; }

    public IReadOnlyList<int> Picked => colorsPicked;

    /// <summary>Colours can be brought, and the vat stirred.</summary>
    public bool Waits => ui.IsPlaying && !isStirred;

    public bool IsFull => colorsPicked.Count == question.answers1.Length;

    /// <summary>Stirring makes what is asked for.</summary>
    public bool IsRight => question.IsRightMix(colorsPicked);

    /// <summary>A further one that is needed, for a fair player.</summary>
    public SceneObject? NextDrop => IsFull ? null : table.Drops.First(Needs);

    public bool Needs(SceneObject drop) => question.answers1.Any(dye => !colorsPicked.Contains(dye) && table.DropOf(dye) == drop);

    /// <summary>Each colour is taken once, and no more of them than there are gaps.</summary>
    public void PutColor(int color)
    {
        World.Current.Log.Write("Ativou");
        if (!Waits || IsFull || colorsPicked.Contains(color)) return;
        table.DropOf(color).Active = false;
        table.Pour(colorsPicked.Count, color);
        colorsPicked.Add(color);
        splash.Play();
    }

    public void VerifyColors()
    {
        if (!Waits) return;
        isStirred = true;
        if (IsRight) Run(Mix());
        else ui.Judge(isRight: false, DefeatPart1(colorsPicked));
    }

    IEnumerator<Wait> Mix()
    {
        water.Play();
        table.Stir();
        yield return Wait.Seconds(3.3f);
        ui.Judge(isRight: true, victoryPart1GO);
    }
}
