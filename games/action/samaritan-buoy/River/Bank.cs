namespace Kelmo.Games.OBomSamaritano;

/// <summary>Where those stand who are safe, to the left and to the right below the ends of the bridge.</summary>
public sealed class Bank : Component
{
    const float Ground = -0.55f, First = 7.6f, Apart = 1.7f, Size = 0.7f * River.Pixel;

    readonly IReadOnlyDictionary<string, Template> guests = Pictures.Swimmers.ToDictionary(it => it.Key, it => new Template(() =>
        new SceneObject(it.Key, scale: Size) { new PopIn(), new AnimalView(it.Value with { Temper = Temper.Happy }) }));

    int left, right;

    public void Welcome(string who, bool atRight)
    {
        float x = First - Apart * (atRight ? right++ : left++);
        SceneObject guest = guests[who].Copy(Object, at: new Vector2(atRight ? x : -x, Ground));
        guest.Get<AnimalView>().FacesLeft = atRight;
    }
}
