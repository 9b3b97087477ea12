namespace Kelmo.Games.OBomSamaritano;

/// <summary>Where those stand who are safe, to the left and to the right below the ends of the bridge.</summary>
public sealed class Bank : Component
{
    const float Ground = -0.12f, First = 7.6f, Apart = 1.5f, Size = 0.48f * River.Pixel;

    int left, right;

    public void Welcome(string who, bool atRight)
    {
        float x = First - Apart * (atRight ? right++ : left++);
        Beast animal = Pictures.Swimmers[who] with { Temper = Temper.Happy };
        Object.Add(new SceneObject(who, at: (atRight ? x : -x, Ground), scale: Size) { new PopIn(), new AnimalView(animal) { FacesLeft = atRight } });
    }
}
