/*
 * Draws the vat scene and plays its changes, for the game and for the lesson alike. The
 * constructor lays out the teacher, the vat and one pot with its drop for each option; Pour then
 * fills a gap, Stir plays the dive, and Reset undoes both. It checks no rules: the caller counts
 * the gaps, hides the drop that was poured and decides whether stirring is due. The dictionary of
 * dyes links a dye number to its drop and pot, and all later calls go through it.
 */
namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>
/// The teacher with the cloth he wants, the vat with three gaps for colours, the pots with their drops, and Kiro.
/// It only shows what happens.
/// </summary>
sealed class DyeTable : SceneObject
{
    const float Ground = -128, Low = -352, KiroSize = 1.5f, Apart = 104;

    /// <summary>So small he fits under water.</summary>
    const float Dived = 0.58f;

    /// <summary>Seconds from one time that the missing dye is seen to the next.</summary>
    const float Turn = 1.4f;

    static readonly Template splash = Bursts.Water(1.2f);

    static readonly Picture water = Pictures.VatBack(Dye.Mixed([]));

    /// <summary>
    /// All three are in the table's own space: on the ground beside the vat, up in it after the
    /// dive, and down under the liquid.
    /// </summary>
    static readonly Vector2 stands = new(296, Ground), sits = new(0, Ground + 52), sinks = new(0, Ground + 8);

    readonly Dictionary<int, (SceneObject Drop, Image Pot)> dyes = [];
    readonly Image[] slots = [.. Enumerable.Range(0, 3).Select(_ => new Image(Pictures.Gap))];
    readonly SceneObject[] pluses = [.. new[] { -52, 52 }.Select(x => new Prop(Pictures.Plus, at: (x, 82), scale: 0.45f) { Active = false })];
    readonly Image liquid;
    readonly SceneObject kiro = new("Kiro", at: stands, scale: KiroSize);
    readonly SceneObject plain, dyed;
    readonly FigureView teacher, wet;
    /// <summary>
    /// Comes from the question and not from what was poured, so Stir shows the wanted colour
    /// whatever is in the gaps. The level controller therefore stirs only after a right mix.
    /// </summary>
    readonly SKColor mixed;

    /// <param name="isTold">Where a single colour is asked for, it is seen faintly in the first gap.</param>
    public DyeTable(CVV2_Questions question, bool isTold) : base("Dye table")
    {
        mixed = Dye.All[question.finalColor].Colour;
        Figure ravevod = Cast.DoctorRavevod with
        {
            InRight = pen => pen.At(-8, -2, 0.82f, () => question.DrawWanted(pen)),
            Stance = Pose.Hold,
        };
        var person = new Person(ravevod, at: (-414, Ground), scale: 1.8f, also: [Gesture.Cheer], name: "Teacher");
        teacher = person.View;
        plain = new SceneObject("Plain") { new FigureView(Cast.Kiro) { FacesLeft = true } };
        // Plain and dyed both hang on kiro, so they move and shrink as one. Just one of them is
        // active at a time.
        dyed = new SceneObject("Dyed", active: false) { (wet = new FigureView(Pictures.Dyed[question.finalColor]) { Also = [Gesture.Cheer] }) };
        kiro.Add([plain, dyed]);
        liquid = new Image(water);
        Vat = new SceneObject("Vat", at: (0, Ground)) { new Image(Pictures.VatFront) };
        // The gaps lie at x = -104, 0 and 104, which puts the pluses at -52 and 52 halfway between
        // them.
        Vat.Add(slots.Select((slot, i) => new SceneObject("Gap", at: ((i - 1) * Apart, 82)) { slot }));
        Vat.Add(pluses);
        if (isTold && question.answers1 is [int only]) Vat.Add(Wanted(only, slots[0]));
        Add([
            person,
            new SceneObject("Liquid", at: (0, Ground)) { liquid, new SceneObject("Ahead", active: false) { new Image(Pictures.VatBack(mixed)) } },
            kiro, Vat, Rim,
        ]);
        // Pots stand 210 apart until 920 gets too narrow for that: 3 options give x = -260, -50
        // and 160, while 5 options stand 184 apart. The -50 shifts the whole row to the left.
        float apart = MathF.Min(210, 920f / question.options1.Length);
        for (int i = 0; i < question.options1.Length; i++) AddDye(question.options1[i], (i - (question.options1.Length - 1) / 2f) * apart - 50);
    }

    public SceneObject Vat { get; }

    /// <summary>Where drops fall in.</summary>
    public SceneObject Rim { get; } = new("Rim", at: (0, Ground + Pictures.VatHeight + 20));

    public IEnumerable<SceneObject> Drops => dyes.Values.Select(dye => dye.Drop);

    /// <summary>
    /// Throws for a dye that is not among the question's options.
    /// </summary>
    public SceneObject DropOf(int dye) => dyes[dye].Drop;

    /// <summary>The next gap is filled, and its pot is empty.</summary>
    public void Pour(int slot, int dye)
    {
        // slot has to be 0 to 2, as there are three gaps. A question may thus ask for three
        // colours at most.
        slots[slot].Picture = Pictures.Spots[dye];
        if (slot > 0) pluses[slot - 1].Active = true;
        slots[slot].Object.PunchScale(new Vector2(0.3f), 0.4f);
        dyes[dye].Pot.Picture = Pictures.EmptyPot;
        splash.Copy(at: Rim.WorldPosition);
    }

    /// <summary>Kiro jumps in, dives, and comes up in the new colour.</summary>
    public Wait Stir() => liquid.Run(Dive());

    IEnumerator<Wait> Dive()
    {
        // The sine stops before it is back at zero, so the jump ends in the air: at t = 1 it still
        // adds 230 * sin(0.86π), about 98, and he is at y = 22 instead of -76. The dive goes on
        // from there.
        kiro.Animate(0.3f, t => kiro.Position = Vector2.Lerp(stands, sits, t) + new Vector2(0, 230 * MathF.Sin(t * MathF.PI * 0.86f)));
        yield return Wait.Seconds(0.3f);
        splash.Copy(at: Rim.WorldPosition);
        kiro.ScaleTo(KiroSize * Dived, 0.35f);
        yield return kiro.MoveTo(ToWorld(sinks), 0.35f);
        // Liquid and figure change while he is down and small, so that the swap is hidden by the
        // vat's front.
        liquid.Picture = Pictures.VatBack(mixed);
        (plain.Active, dyed.Active) = (false, true);
        yield return Wait.Seconds(0.5f);
        splash.Copy(at: Rim.WorldPosition);
        teacher.Do(Gesture.Cheer);
        wet.Do(Gesture.Cheer);
        kiro.ScaleTo(KiroSize, 0.3f);
        // The waits add up to 0.3 + 0.35 + 0.5 + 0.4 = 1.55 seconds. The level controller doesn't
        // wait for this routine but counts 3.3 seconds of its own, so a longer dive must stay
        // below that.
        yield return kiro.MoveTo(ToWorld(sits), 0.4f, Ease.OutBack);
    }

    /// <summary>Everything as it was at the beginning.</summary>
    public void Reset()
    {
        // Drops are not touched here; whoever moved or hid them brings them back.
        liquid.Picture = water;
        (plain.Active, dyed.Active) = (true, false);
        (kiro.Position, kiro.Scale) = (stands, new Vector2(KiroSize));
        teacher.Do(Gesture.Idle);
        foreach (Image slot in slots) slot.Picture = Pictures.Gap;
        foreach (SceneObject plus in pluses) plus.Active = false;
        foreach (var (dye, (_, pot)) in dyes) pot.Picture = Pictures.FullPot(dye);
    }

    /// <summary>Comes and goes while the gap is empty.</summary>
    static SceneObject Wanted(int dye, Image slot)
    {
        var wanted = new Prop(Pictures.Spots[dye], at: (-Apart, 82), name: "Wanted");
        // Alpha swings between 0 and 0.6 once in 1.4 seconds: 0 at the start, 0.6 after 0.7. As
        // soon as Pour changes the slot's picture it is 0.
        wanted.Add(new EachFrame(() => wanted.Alpha = slot.Picture == Pictures.Gap ? 0.3f - 0.3f * MathF.Cos(MathF.Tau * (float)Time.Now / Turn) : 0));
        return wanted;
    }

    void AddDye(int dye, float x)
    {
        var pot = new Image(Pictures.FullPot(dye));
        var drop = new SceneObject($"Drop {dye}", at: (x, Low + 130)) { new Image(Pictures.Drops[dye]) { Touchable = true } };
        // A dye listed twice would replace its first entry and leave a pot and drop that nothing
        // can reach, so options have to differ.
        dyes[dye] = (drop, pot);
        Add([new SceneObject("Pot", at: (x, Low)) { pot }, drop]);
    }
}
