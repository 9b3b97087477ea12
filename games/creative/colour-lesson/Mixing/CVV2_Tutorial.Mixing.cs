/*
 * Builds the lesson page in which the vat table plays itself. MixingPage makes a DyeTable of its
 * own for red and yellow and gives Show to a GuidedHand, which drags both drops, pours them, taps
 * the button and stirs. The local functions share the table, the sign and isSaid, so nothing of
 * the lesson reaches the real game except through close.
 */
namespace Kelmo.Games.CaminhoVerdadeVida2;

static partial class CVV2_Tutorial
{
    /// <summary>Before the first vat: a hand makes orange out of red and yellow, as often as one likes.</summary>
    public static SceneObject MixingPage(Action close)
    {
        var orange = new CVV2_Questions("", [Dye.Red, Dye.Yellow], [Dye.Red, Dye.Yellow, Dye.Blue], Dye.Orange, "", "", [], 0);
        var table = new DyeTable(orange, isTold: false);
        SceneObject mix = new Prop(SignButton.Look(Pictures.Stir, Plum, MixingScene.MixRadius), at: MixingScene.MixAt, name: "Mix button");
        var sign = new SpokenSign();
        bool isSaid = false;
        (SceneObject Drop, Vector2 Home)[] drops = [.. new[] { Dye.Red, Dye.Yellow }.Select(table.DropOf).Select(drop => (drop, drop.Position))];
        return new("Vat lesson")
        {
            table, mix,
            new Canvas("Lesson")
            {
                sign, TopRow.Home(), new SceneObject("Start", WayOn.Corner) { new PopIn(0.25f), new WayOn(close, at: default) },
                new GuidedHand(Show),
            },
        };

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            table.Reset();
            // DyeTable.Reset leaves the drops alone, so the ones the hand dragged off and hid are
            // put back here.
            foreach (var (drop, home) in drops) (drop.Active, drop.Position) = (true, home);
            Say("drag");
            for (int i = 0; i < drops.Length; i++)
            {
                yield return hand.Drag(drops[i].Drop, table.Rim);
                drops[i].Drop.Active = false;
                // i is the gap too: red goes into gap 0, yellow into gap 1, which also lights the
                // first plus.
                table.Pour(i, i == 0 ? Dye.Red : Dye.Yellow);
            }
            Say("mix");
            yield return hand.Tap(mix, () => mix.PunchScale(new Vector2(-0.15f), 0.3f));
            hand.FadeTo(0, 0.2f);
            // Set after both terms were spoken, so later rounds show them silently.
            isSaid = true;
            yield return table.Stir();
            yield return Wait.Seconds(2);
        }

        void Say(string term)
        {
            if (isSaid) sign.ShowSilently(Texts.Get(term));           // to hear each once is enough
            else sign.Show(Texts.Get(term));
        }
    }
}
