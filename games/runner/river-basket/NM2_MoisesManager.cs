namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The basket: goes left and right between the banks, and is safe for a while after a bump.</summary>
public sealed class NM2_MoisesManager : Component, IContactListener
{
    const float ProtectedSeconds = 3;

    public float speed = 5;
    public AudioClip? babySound;

    public bool canLeft = true, canRigth = true;

    /// <summary>The basket drifts; else the river stands still around it.</summary>
    public bool canMove = true;

    public bool isImortal;

    double steered = double.NegativeInfinity;

    /// <summary>The water sounds around it.</summary>
    public bool IsSteered => Time.Now - steered < 0.15;

    public static NM2_MoisesManager instance => Scenes.Find<NM2_MoisesManager>()!;

    public void MoveToTheLeft()
    {
        if (canLeft) Move(-speed);
    }

    public void MoveToTheRigth()
    {
        if (canRigth) Move(speed);
    }

    public void SetMove(bool move) => canMove = move;

    public bool GetMove() => canMove;

    public void SetRespawn()
    {
        isImortal = true;
        Get<Animator>().SetBool("Respawn", true);
        Object.Later(ProtectedSeconds, () =>
        {
            canMove = true;
            isImortal = false;
            Get<Animator>().SetBool("Respawn", false);
        });
    }

    public void OnContactStay(Collider other) => TouchBank(other, touches: true);

    public void OnContactBegin(Collider other) => TouchBank(other, touches: true);

    public void OnContactEnd(Collider other) => TouchBank(other, touches: false);

    protected override void OnFirstFrame() => Run(Babble());

    void TouchBank(Collider other, bool touches)
    {
        if (other.Object.Find<NM2_ScenarioInformation>() is not NM2_ScenarioInformation bank) return;
        if (bank.left) canLeft = !touches;
        else if (bank.rigth) canRigth = !touches;
    }

    void Move(float way)
    {
        if (!NM2_GameManager.instance.isPlaying) return;
        Object.X += way * Time.Delta;
        steered = Time.Now;
        canMove = true;
    }

    IEnumerator<Wait> Babble()
    {
        yield return Wait.Seconds(10);
        while (true)
        {
            bool playing = NM2_GameManager.instance.isPlaying;
            if (playing) babySound.Play();
            yield return Wait.Seconds(playing ? 10 : 5);
        }
    }
}
